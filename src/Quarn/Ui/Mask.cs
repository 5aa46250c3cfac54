namespace Quarn;

/// <summary>Shows the elements below it, and lets pointers meet them, only within its own rectangle.</summary>
public sealed class Mask : QuarnBehaviour;
