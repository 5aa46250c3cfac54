namespace Pelvane.Gloamvale;

public static class DramaMessageExtensions
{
    /// <summary>How long the line is typed, in whole milliseconds.</summary>
    /// <param name="message">The line.</param>
    /// <param name="defaultValue">In seconds, for a line that doesn't say.</param>
    public static int GetMessageDuration(this DramaMessage message, double defaultValue) => (int)((message.WaitDuration ?? defaultValue) * 1000);
}
