namespace InGame;

public enum KeyPadInputType
{
    None = 0,
    Move = 1,
}
