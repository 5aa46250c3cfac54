namespace InGame;

/// <summary>Keeps the meaning of values that older runs have stored.</summary>
public static class Prolonged
{
    private const int LastVersionWithSmallBoosts = 18;

    /// <summary>Boosts grew after version 18, while their stored values stayed.</summary>
    public static int Boost(int value, int saveDataVersion) => value switch
    {
        150 when saveDataVersion > LastVersionWithSmallBoosts => 300,
        200 when saveDataVersion > LastVersionWithSmallBoosts => 500,
        _ => value,
    };
}
