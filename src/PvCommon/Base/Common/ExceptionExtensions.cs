using System.Text;

namespace PvCommon.Common;

public static class ExceptionExtensions
{
    /// <summary>The error's text, followed by that of each inner error.</summary>
    public static string ToStringRecursive(this Exception? exception)
    {
        var text = new StringBuilder();
        for (; exception != null; exception = exception.InnerException)
        {
            text.AppendLine(exception.ToString());
        }

        return text.ToString();
    }
}
