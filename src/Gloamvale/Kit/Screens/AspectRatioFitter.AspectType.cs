namespace Pelvane.Gloamvale.UI;

public sealed partial class AspectRatioFitter
{
    /// <summary>Shapes of screens, from the narrowest to the widest.</summary>
    public enum AspectType
    {
        iPhoneX = 0,
        iPhone = 1,
        iPad = 2,
    }
}
