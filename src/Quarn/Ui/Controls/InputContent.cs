namespace Quarn;

/// <summary>What may be typed into a field.</summary>
public enum InputContent
{
    Any,

    /// <summary>Digits, with a minus in front.</summary>
    Integer,
}
