namespace Pelvane.Gloamvale.Game;

/// <summary>Marks an object as one that only tries something out. It does nothing itself.</summary>
public sealed class DiagnosticsBehaviour : QuarnBehaviour;
