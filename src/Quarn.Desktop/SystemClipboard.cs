namespace Quarn.Desktop;

internal sealed class SystemClipboard : Clipboard
{
    public override string Text
    {
        get => Sdl.GetClipboard();
        set => _ = Sdl.SetClipboard(value);
    }
}
