namespace MapGenerator;

/// <summary>Two rooms joined over a line: a passage from each to the line, and one along it.</summary>
public sealed record Edge(
    Room PrevNode, Room NextNode, Passage PrevPassage, Passage NextPassage, Passage ConnectingPassage, Border Border)
{
    /// <summary>Whether it joins the same two rooms, from either side.</summary>
    public bool IsEquivalentTo(Room a, Room b) => (PrevNode == a && NextNode == b) || (PrevNode == b && NextNode == a);
}
