namespace Quarn;

/// <summary>A way of colouring pixels other than texture times colour. Devices know each kind by its type.</summary>
public abstract class DrawEffect;
