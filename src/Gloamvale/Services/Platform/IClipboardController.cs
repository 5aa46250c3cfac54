namespace Pelvane.Gloamvale;

public interface IClipboardController
{
    void CopyToClipboard(string text);
}
