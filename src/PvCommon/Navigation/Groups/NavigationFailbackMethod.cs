namespace TaskNavigation.GroupNavigation;

/// <summary>Which group follows one that has failed.</summary>
public enum NavigationFailbackMethod
{
    /// <summary>The same one again, with a new model.</summary>
    ReloadPage = 0,

    /// <summary>The one before.</summary>
    Back = 1,

    /// <summary>The one that the program starts with.</summary>
    Reset = 2,

    /// <summary>The one that the error's handler names.</summary>
    NavigateTo = 3,
}
