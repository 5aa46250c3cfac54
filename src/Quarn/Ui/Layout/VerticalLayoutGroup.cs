namespace Quarn;

/// <summary>Children one below the other.</summary>
public class VerticalLayoutGroup() : LinearLayoutGroup(Axis.Vertical);
