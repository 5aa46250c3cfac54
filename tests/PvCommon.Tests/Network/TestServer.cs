using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace PvCommon.Tests.Network;

/// <summary>A server on this machine that sends whatever bytes a test wants, also those that no real one would.</summary>
internal sealed class TestServer : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource _end = new();

    public TestServer(Func<Request, Reply> answer)
    {
        _listener.Start();
        Url = $"http://127.0.0.1:{((IPEndPoint)_listener.LocalEndpoint).Port}";
        _ = Task.Run(async () =>
        {
            while (true)
            {
                _ = ServeAsync(await _listener.AcceptTcpClientAsync(_end.Token), answer);
            }
        });
    }

    public string Url { get; }

    public ConcurrentQueue<Request> Requests { get; } = [];

    public void Dispose()
    {
        _end.Cancel();
        _listener.Dispose();
    }

    private async Task ServeAsync(TcpClient client, Func<Request, Reply> answer)
    {
        using var connection = client;
        var stream = client.GetStream();

        // Latin-1 has one character for each byte, so one reader serves head and body.
        using var reader = new StreamReader(stream, Encoding.Latin1, detectEncodingFromByteOrderMarks: false);
        var start = (await reader.ReadLineAsync())!.Split(' ');
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        while ((await reader.ReadLineAsync())?.Split(": ", 2) is [var name, var value])
        {
            headers[name] = value;
        }

        var body = new char[int.Parse(headers.GetValueOrDefault("Content-Length", "0"))];
        if (body is not [])
        {
            await reader.ReadBlockAsync(body);
        }

        var request = new Request(start[0], start[1], headers, Encoding.Latin1.GetBytes(body));
        Requests.Enqueue(request);
        var reply = answer(request);
        await stream.WriteAsync(reply.Bytes);
        await Task.Delay(reply.Stalls ? Timeout.Infinite : 0, _end.Token);
    }

    public sealed record Request(string Method, string Path, Dictionary<string, string> Headers, byte[] Body);

    /// <summary>The bytes to send, and whether the connection then stays open without a word.</summary>
    public sealed record Reply(byte[] Bytes, bool Stalls = false)
    {
        public static Reply Of(byte[] body, string status = "200 OK", string headers = "", long? length = null) =>
            new([.. Encoding.Latin1.GetBytes($"HTTP/1.1 {status}\r\nConnection: close\r\nContent-Length: {length ?? body.Length}\r\n{headers}\r\n"), .. body]);
    }
}
