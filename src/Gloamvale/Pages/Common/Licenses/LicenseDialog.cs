using Pelvane.Gloamvale.Views;

namespace Pelvane.Gloamvale.Pages;

/// <summary>Names the work of others that comes with the game. Letters are drawn with the system's own fonts, so no font is among it.</summary>
public sealed class LicenseDialog : DialogBase<LicenseDialogModel>
{
    private static readonly (string Work, string License)[] Licenses =
    [
        ("BouncyCastle.Cryptography", "MIT License"),
        ("FreeType", "FreeType License"),
        ("libjpeg-turbo", "IJG License, BSD 3-Clause License and zlib License"),
        ("libpng", "libpng License"),
        ("libwebp", "BSD 3-Clause License"),
        ("Microsoft.Extensions", "MIT License"),
        ("MonoGame", "Microsoft Public License"),
        ("NVorbis", "MIT License"),
        ("OpenAL Soft", "GNU Library General Public License 2, parts under the BSD 3-Clause License"),
        ("SDL", "zlib License"),
        ("Skia", "BSD 3-Clause License"),
        ("SkiaSharp", "MIT License"),
        ("System.IO.Hashing", "MIT License"),
        ("System.Reactive", "MIT License"),
        ("zlib", "zlib License"),
    ];

    public LicenseDialog(DialogFrame frame)
    {
        Show(() => Model.TitleText, title => frame.Title = title);
        var list = frame.AddDocument();
        var items = Licenses.SelectMany(static IEnumerable<DocumentItem> (notice) => [new DocumentItemHeader(notice.Work), new DocumentItemText(notice.License)]);
        Show(() => Model, _ => list.DataContext = items.ToContentModel());
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
