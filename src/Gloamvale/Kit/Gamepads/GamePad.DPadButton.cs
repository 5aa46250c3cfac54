namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <inheritdoc cref="DPadButtonType"/>
    public readonly record struct DPadButton(DPadButtonType Type) : ButtonBase
    {
        public override string ToString() => $"GamePad+{nameof(DPadButton)}+{Type}";
    }
}
