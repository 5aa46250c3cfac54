namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <inheritdoc cref="ButtonType"/>
    public readonly record struct MenuButton(ButtonType Type) : ButtonBase
    {
        public override string ToString() => $"GamePad+{nameof(MenuButton)}+{Type}";
    }
}
