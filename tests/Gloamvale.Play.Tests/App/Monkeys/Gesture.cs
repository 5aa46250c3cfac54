namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>Something that the monkey does, and what to call it in a report.</summary>
internal sealed record Gesture(string Name, Action Make);
