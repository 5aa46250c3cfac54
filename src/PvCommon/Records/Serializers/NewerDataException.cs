namespace GeneratedCommon.Serialization;

/// <summary>
/// The data hold what only a newer version of the program knows. Damaged data often look the same, so a program that
/// can't read a file must set it aside and never delete it.
/// </summary>
public sealed class NewerDataException(string message, Exception? innerException = null) : FormatException(message, innerException);
