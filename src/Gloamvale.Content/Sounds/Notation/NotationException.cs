namespace Gloamvale.Content.Sounds.Notation;

/// <summary>A mistake in a text that an author wrote. The message begins with its place.</summary>
internal sealed class NotationException(string message) : Exception(message);
