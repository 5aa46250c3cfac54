using System.Net;
using System.Net.Sockets;
using Pelvane.Gloamvale.Game;

namespace Gloamvale.Tests.Game;

public sealed class TimeServiceTests
{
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
    public async Task NobodyWaitsForTheTimeAndItIsRemembered()
    {
        using var silent = new UdpClient(0, AddressFamily.InterNetwork);
        using var server = new UdpClient(0, AddressFamily.InterNetwork);
        var service = new TimeService(EndPoint(silent), EndPoint(server));
        Assert.Null(service.GetNtpTime());

        // Whoever answers in place of a server isn't believed.
        var forged = await silent.ReceiveAsync();
        await server.SendAsync(Answer(0x01), forged.RemoteEndPoint);

        var request = await server.ReceiveAsync();
        Assert.Equal(48, request.Buffer.Length);
        await server.SendAsync(Answer(0xe9), request.RemoteEndPoint);

        Assert.Equal(2023, (await service.GetNtpTimeAsync())?.Year);
        Assert.Equal(2023, service.GetNtpTime()?.Year);
        Assert.Equal(0, server.Available);
    }

    private static DnsEndPoint EndPoint(UdpClient server) => new("127.0.0.1", ((IPEndPoint)server.Client.LocalEndPoint!).Port);

    private static byte[] Answer(byte firstOfSeconds) => [.. new byte[40], firstOfSeconds, .. new byte[7]];
}
