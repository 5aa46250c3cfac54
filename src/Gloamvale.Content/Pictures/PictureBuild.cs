using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Contact;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Sheets;

namespace Gloamvale.Content.Pictures;

/// <summary>Draws everything that the game shows.</summary>
internal static class PictureBuild
{
    private static readonly string Tools = Fingerprint.OfCode(Folders.Code("Pictures/Marching")) + Fingerprint.OfCode(Folders.Code("Pictures/Sheets"));

    private static readonly Figure[] Figures = [new Hero()];

    public static int Run(string[] options)
    {
        ProductBuild.Run("kinemora", [.. Figures.SelectMany(Products)]);
        if (options is ["--contact", ..])
        {
            using var contact = new ContactSheet();
            foreach (var figure in Figures)
                contact.Save(AssetOf(figure.Name), Path.Combine(Folders.Root, "artifacts", "contact", figure.Name + ".png"));
        }
        return 0;
    }

    private static string AssetOf(string name) => $"kinemora/{name}/prefab/{name}_{name}";

    // The sheet and the way to play it come out of one drawing.
    private static IEnumerable<Product> Products(Figure figure)
    {
        var texture = $"kinemora/{figure.Name}/{figure.Name}";
        var fingerprint = Fingerprint.Of(Tools, Fingerprint.OfCode(Folders.Code("Pictures/Figures")), File.ReadAllText(figure.Source));
        var drawn = new Lazy<(byte[] Sheet, Quarn.KinemoraTemplate Template)>(() => FigureSheet.Draw(figure, texture));
        yield return new Product(texture + ".png", fingerprint, () => drawn.Value.Sheet);
        yield return new Product(AssetOf(figure.Name) + ".kinemora", fingerprint, () =>
        {
            using var file = new MemoryStream();
            drawn.Value.Template.Write(file);
            return file.ToArray();
        });
    }
}
