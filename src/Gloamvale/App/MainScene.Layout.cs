using InGame;
using Pelvane.Gloamvale.Development;
using Pelvane.Gloamvale.UI;
using Quarn;

namespace Pelvane.Gloamvale.Pages;

public sealed partial class MainScene
{
    private QuarnObject _dialogPanel = null!;
    private QuarnObject _dramaPanel = null!;

    /// <summary>Builds the game in an empty world.</summary>
    /// <param name="seed">The run that the player asked for on the command line, if any.</param>
    /// <param name="isDeveloping">Whether runs offer the workbench.</param>
    public static MainScene Build(int? seed, bool isDeveloping = false)
    {
        SceneTemplates.Register();
        DramaTemplates.Register();
        GameTemplates.Add(World.Current.Resources);
        new QuarnObject("Camera").AddComponent<Camera>();
        var canvas = Canvas.Create("Interface").Object;
        var pages = new QuarnObject("Pages", RectTransform.Fill(), canvas);
        var cache = new QuarnObject("Cache", RectTransform.Fill(), canvas);
        if (isDeveloping)
        {
            canvas.AddChild("Workbench", RectTransform.Fill(), new Workbench(pages));
        }

        var scene = new MainScene
        {
            PagePanel = pages,
            PageCachePanel = cache,
            Seed = seed,
            _dramaPanel = new QuarnObject("Stories", RectTransform.Fill(), canvas),
            _dialogPanel = new QuarnObject("Dialogs", RectTransform.Fill(), canvas),
        };
        Canvas.Create("Selection", drawOrder: 1000).Object.AddChild("Frame", new RectTransform(), new SelectionFrame());
        return canvas.AddComponent(scene);
    }
}
