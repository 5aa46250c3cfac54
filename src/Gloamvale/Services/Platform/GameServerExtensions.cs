namespace Pelvane.Gloamvale;

public static class GameServerExtensions
{
    /// <summary>The server's base address; null when it has none.</summary>
    public static string? GetUrl(this GameServer server) => server switch
    {
        GameServer.None => null,
        GameServer.Local => "http://127.0.0.1:5000/",
        GameServer.Dev => Addresses.DevServer,
        GameServer.Test => Addresses.TestServer,
        _ => throw new ArgumentException($"{server} is unknow server.", nameof(server)),
    };
}
