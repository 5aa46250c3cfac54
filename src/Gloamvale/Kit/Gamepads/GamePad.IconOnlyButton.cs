namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <inheritdoc cref="IconOnlyButtonType"/>
    public readonly record struct IconOnlyButton(IconOnlyButtonType Type) : ButtonBase
    {
        public override string ToString() => $"GamePad+{nameof(IconOnlyButton)}+{Type}";
    }
}
