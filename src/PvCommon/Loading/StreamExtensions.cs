namespace PvCommon.Loader;

public static class StreamExtensions
{
    /// <summary>Writes through the stream's own pair of beginning and ending a write.</summary>
    public static Task WriteAsync(this Stream s, byte[] buffer, int offset, int count) =>
        Task.Factory.FromAsync(s.BeginWrite, s.EndWrite, buffer, offset, count, null);
}
