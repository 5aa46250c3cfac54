namespace Pelvane.Gloamvale;

public enum GameServer
{
    None = 0,
    Local = 1,
    Dev = 2,
    Test = 3,
}
