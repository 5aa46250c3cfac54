namespace TaskNavigation.Behaviours;

/// <summary>A page that is made anew even when the same page is shown already.</summary>
public interface INonrecyclablePage;
