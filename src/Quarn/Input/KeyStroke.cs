namespace Quarn;

/// <summary>One press of a key, or the character that it writes. Text fields follow them in their order.</summary>
/// <param name="Key">The key that went down, or that the system repeats while it is held.</param>
/// <param name="Character">What was written instead, line breaks and backspaces included.</param>
/// <param name="HasControl">Whether the control key was down too.</param>
public readonly record struct KeyStroke(Key? Key, char Character = '\0', bool HasControl = false);
