using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A place on the village's paths.</summary>
/// <param name="Id">Names it.</param>
/// <param name="Position">In units from the middle of the screen.</param>
/// <param name="Connections">The ids of the places that a path leads to.</param>
/// <param name="Terminal">What stands there.</param>
public readonly record struct CharacterNode(int Id, Vector2 Position, int[] Connections, TerminalNode Terminal = TerminalNode.None);
