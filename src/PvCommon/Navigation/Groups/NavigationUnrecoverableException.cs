namespace TaskNavigation.Navigation;

/// <summary>A failure after which there is no other group to go to.</summary>
public sealed class NavigationUnrecoverableException(string message, Exception? innerException = null) : Exception(message, innerException);
