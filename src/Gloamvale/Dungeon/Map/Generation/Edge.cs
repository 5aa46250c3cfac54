namespace MapGenerator;

/// <summary>Two rooms joined over a line: a passage from each to the line, and one along it.</summary>
public sealed record Edge(
    Room PrevNode, Room NextNode, Passage PrevPassage, Passage NextPassage, Passage ConnectingPassage, Border Border)
{
    public bool Joins(Room a, Room b) => (PrevNode == a && NextNode == b) || (PrevNode == b && NextNode == a);
}
