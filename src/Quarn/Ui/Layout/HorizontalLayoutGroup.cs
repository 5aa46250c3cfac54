namespace Quarn;

/// <summary>Children side by side.</summary>
public class HorizontalLayoutGroup() : LinearLayoutGroup(Axis.Horizontal);
