namespace Pelvane.Gloamvale;

/// <summary>Hands text to the player's other programs.</summary>
public sealed class ClipboardController : IClipboardController
{
    public void CopyToClipboard(string text) => Platform.Clipboard.Text = text;
}
