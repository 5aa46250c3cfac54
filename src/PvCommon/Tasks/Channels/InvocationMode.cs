namespace TaskLibrary.Channels;

/// <summary>Whether actions are called one after another or all at once.</summary>
public enum InvocationMode
{
    Sequential = 0,
    Parallel = 1,
}
