using System.Buffers.Binary;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Pelvane.Gloamvale.Game;

/// <summary>Knows the time from the network, which the player can't change. It is asked for in the background and remembered.</summary>
public sealed class TimeService(params DnsEndPoint[] servers)
{
    /// <summary>In milliseconds.</summary>
    private const int ReceiveTimeout = 1000;

    /// <summary>A version 1 request of a client.</summary>
    private static readonly byte[] Request = [0x0b, .. new byte[47]];

    private static readonly DateTimeOffset Epoch = new(1900, 1, 1, 0, 0, 0, TimeSpan.Zero);
    private static readonly TimeSpan PauseAfterFailure = TimeSpan.FromMinutes(1);

    /// <summary>Looking up a server's name has no time limit of its own.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(3);

    private Task<NetworkTime?>? _query;
    private Task _patience = Task.CompletedTask;
    private long _asked;

    public TimeService()
        : this(new("time.cloudflare.com", 123), new("time.google.com", 123), new("pool.ntp.org", 123))
    {
    }

    /// <summary>The clock of the device.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>The time of the network or, without an answer from there, that of the device.</summary>
    public DateTimeOffset Now => GetNtpTime() ?? Clock.GetUtcNow();

    /// <summary>The time in UTC; null as long as no server has answered.</summary>
    public DateTimeOffset? GetNtpTime() => GetQuery() is { IsCompleted: true, Result: { IsReliable: true } time } ? time.Now : null;

    /// <summary>Waits a few seconds at most for an answer. Once all servers have failed, they are asked again in the background only.</summary>
    public async Task<DateTimeOffset?> GetNtpTimeAsync()
    {
        var query = GetQuery();
        await Task.WhenAny(query, _patience);
        return GetNtpTime();
    }

    /// <summary>Reads the seconds of an answer; null when it has none.</summary>
    internal static DateTimeOffset? ReadTime(ReadOnlySpan<byte> answer)
    {
        if (answer.Length < 44 || BinaryPrimitives.ReadUInt32BigEndian(answer[40..]) is not (> 0 and var seconds))
        {
            return null;
        }

        // The count starts again in 2036. Values of its first half are from then, for 1968 is over.
        return Epoch.AddSeconds(seconds < 0x8000_0000 ? seconds + 0x1_0000_0000L : seconds);
    }

    private async Task<NetworkTime?> AskAsync(DnsEndPoint server)
    {
        try
        {
            // A connected client hears nobody but its server.
            using var client = new UdpClient(server.Host, server.Port);
            using var patience = new CancellationTokenSource(TimeSpan.FromMilliseconds(ReceiveTimeout), Clock);
            client.Send(Request);
            var answer = await client.ReceiveAsync(patience.Token);
            return ReadTime(answer.Buffer) is { } time ? new(time, Clock) : null;
        }
        catch (Exception exception) when (exception is SocketException or OperationCanceledException)
        {
            return null;
        }
    }

    /// <summary>The last query, or a new one if its answer is of no use any more.</summary>
    private Task<NetworkTime?> GetQuery() => _query = _query switch
    {
        null or { IsCompleted: true, Result.IsReliable: false } => StartQuery(patience: Task.Delay(LongestWait, Clock)),
        { IsCompleted: true, Result: null } when Stopwatch.GetElapsedTime(_asked) > PauseAfterFailure => StartQuery(patience: Task.CompletedTask),
        _ => _query,
    };

    private Task<NetworkTime?> StartQuery(Task patience)
    {
        (_asked, _patience) = (Stopwatch.GetTimestamp(), patience);
        return Task.Run(AskAllAsync);
    }

    private async Task<NetworkTime?> AskAllAsync()
    {
        foreach (var server in servers)
        {
            if (await AskAsync(server) is { } time)
            {
                return time;
            }
        }

        return null;
    }
}
