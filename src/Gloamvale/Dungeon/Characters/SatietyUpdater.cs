namespace InGame;

/// <summary>Counts turns until a point of satiety is used up.</summary>
/// <param name="playerSatietyDecrementTurns">The turns that a point lasts.</param>
public sealed class SatietyUpdater(int playerSatietyDecrementTurns)
{
    private const int BaseValue = 1000;

    // Thousandths of a turn.
    private int _value;

    public static SatietyUpdater From(int value, int playerSatietyDecrementTurns) => new(playerSatietyDecrementTurns) { _value = value };

    public int ToInterruptionData() => _value;

    /// <summary>Whether this turn uses up a point.</summary>
    /// <param name="decrementFactor">How much faster than usual the character gets hungry.</param>
    public bool Update(float decrementFactor)
    {
        _value += (int)(decrementFactor * BaseValue);
        var needed = playerSatietyDecrementTurns * BaseValue;
        if (_value < needed)
        {
            return false;
        }

        _value -= needed;
        return true;
    }
}
