namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>The game has broken one of the monkey's rules.</summary>
internal sealed class MonkeyException(string message, Exception? inner = null) : Exception(message, inner);
