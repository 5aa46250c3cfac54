namespace Pelvane.Gloamvale;

public static class DramaActionExtensions
{
    /// <summary>How long the action takes, in whole milliseconds.</summary>
    /// <param name="action">The action.</param>
    /// <param name="defaultValue">In seconds, for an action that doesn't say.</param>
    public static int GetActionDuration(this DramaAction action, double defaultValue) => (int)((action.Duration ?? defaultValue) * 1000);
}
