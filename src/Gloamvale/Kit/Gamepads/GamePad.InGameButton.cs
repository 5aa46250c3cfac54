namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <inheritdoc cref="InGameButtonType"/>
    public readonly record struct InGameButton(InGameButtonType Type) : ButtonBase
    {
        public override string ToString() => $"GamePad+{nameof(InGameButton)}+{Type}";
    }
}
