namespace Quarn;

/// <summary>The two pictures of a toggle.</summary>
/// <param name="On">Shown while it is on.</param>
/// <param name="Off">Shown while it is off.</param>
/// <param name="Target">Shows them; without one, the image on the object of the toggle's target graphic.</param>
public sealed record SwapSpriteProperty(Sprite On, Sprite Off, Image? Target = null);
