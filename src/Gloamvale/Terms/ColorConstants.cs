namespace Pelvane.Gloamvale;

/// <summary>The colours of words in texts.</summary>
public static class ColorConstants
{
    public const string DefaultColor = "#FFFFFF";
    public const string PositiveColor = "#00E6FF";
    public const string NegativeColor = "#FF0040";
    public const string DamageColor = "#FF4040";
    public const string AttackColor = "#FF4040";
    public const string HealColor = "#80FF00";
    public const string ExpColor = "#60CCFF";
    public const string TrapColor = "#FF9900";
    public const string StatusColor = "#CC60FF";
    public const string UnidentifiedColor = "#66FF66";
    public const string CursedColor = "#BB55FF";
    public const string BonusAbilityColor = PositiveColor;
    public const string SystemMessageColor = "#E0DD30";

    public static readonly Color SelectedColor = new(82 / 255f, 158 / 255f, 226 / 255f, 0.4f);
}
