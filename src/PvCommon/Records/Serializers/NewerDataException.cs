namespace GeneratedCommon.Serialization;

/// <summary>The data were written by a newer version of the program. They are whole, so nobody should delete them.</summary>
public sealed class NewerDataException(string message) : FormatException(message);
