using System.Net;
using System.Net.Sockets;
using Pelvane.Gloamvale.Game;

namespace Gloamvale.Tests.Game;

public sealed class TimeServiceTests
{
    /// <summary>Only a fault takes so long, however busy the machine is.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    [Theory]
    [InlineData("E93C7F00", "2024-01-01 00:00:00Z")]
    [InlineData("00000001", "2036-02-07 06:28:17Z")]
    [InlineData("00000000", null)]
    [InlineData("E93C7F", null)]
    public void AnAnswerTellsTheSecondsSince1900(string seconds, string? time) =>
        Assert.Equal(
            time is null ? null : DateTimeOffset.Parse(time),
            TimeService.ReadTime([.. new byte[40], .. Convert.FromHexString(seconds)]));

    [Fact]
    public void NobodyWaitsForTheTimeAndItIsRemembered()
    {
        using var silent = new UdpClient(0, AddressFamily.InterNetwork);
        using var server = new UdpClient(0, AddressFamily.InterNetwork);
        var clock = new TestClock();
        var service = new TimeService(EndPoint(silent), EndPoint(server)) { Clock = clock };
        Assert.Null(service.GetNtpTime());

        // Whoever answers in place of a server isn't believed.
        IPEndPoint? client = null;
        silent.Receive(ref client);
        server.Send(Answer(0x01), client);
        clock.RunOut();

        Assert.Equal(48, server.Receive(ref client).Length);
        server.Send(Answer(0xe9), client);

        Assert.True(SpinWait.SpinUntil(() => service.GetNtpTime() is not null, Patience));
        Assert.Equal(2023, service.GetNtpTime()?.Year);
        Assert.Equal(0, silent.Available + server.Available);
    }

    [Fact]
    public async Task TheFirstQuestionAfterASleepGetsTheTime()
    {
        using var server = new UdpClient(0, AddressFamily.InterNetwork);
        var clock = new TestClock();
        var service = new TimeService(EndPoint(server)) { Clock = clock };
        foreach (var hours in new[] { 0, 5 })
        {
            clock.Shift = TimeSpan.FromHours(hours);
            var time = service.GetNtpTimeAsync();
            var request = await server.ReceiveAsync().WaitAsync(Patience);
            server.Send(Answer(0xe9), request.RemoteEndPoint);

            Assert.Equal(2023, (await time)?.Year);
        }
    }

    private static DnsEndPoint EndPoint(UdpClient server) => new("127.0.0.1", ((IPEndPoint)server.Client.LocalEndPoint!).Port);

    private static byte[] Answer(byte firstOfSeconds) => [.. new byte[40], firstOfSeconds, .. new byte[7]];

    /// <summary>Nobody's time runs out before the test says so.</summary>
    private sealed class TestClock : TimeProvider
    {
        public TimeSpan Shift { get; set; }

        public Action RunOut { get; private set; } = static () => { };

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Shift;

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            RunOut += () => callback(state);
            return base.CreateTimer(callback, state, Timeout.InfiniteTimeSpan, period);
        }
    }
}
