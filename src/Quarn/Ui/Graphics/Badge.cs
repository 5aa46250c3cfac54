namespace Quarn;

/// <summary>Lies on a control's edge, and stays in front of the frame that marks the selected control.</summary>
public sealed class Badge : QuarnBehaviour;
