using InGame;
using Pelvane.Gloamvale.Development;
using PvCommon.Input;

namespace Pelvane.Gloamvale.Pages;

public sealed partial class MainScene
{
    /// <summary>Carries the dialogs of pages.</summary>
    private QuarnObject _lowerPanel = null!;

    /// <summary>Carries the cover between pages and the busy mark.</summary>
    private QuarnObject _loadingPanel = null!;

    /// <summary>Carries story scenes, and in front of them the dialogs of the whole program, such as errors.</summary>
    private QuarnObject _upperPanel = null!;

    private Toast _toast = null!;
    private Surroundings _surroundings = null!;

    /// <summary>Builds the game in an empty world.</summary>
    public static MainScene Build(LaunchOptions options)
    {
        SceneTemplates.Register();
        DramaTemplates.Register();
        GameTemplates.Add(World.Current.Resources);
        Config.ViewSetting(1, Screen.ReferenceSize);
        var surroundings = new QuarnObject("Surroundings").AddComponent(new Surroundings());
        new QuarnObject("Camera").AddComponent<Camera>();
        new QuarnObject("Input").AddComponent(new SingleTouchInputModule { ForceModuleActive = true });
        var canvas = Canvas.Create("Interface").Object;
        var pages = AddPanel("Pages");
        if (options.IsDeveloping)
        {
            canvas.AddChild("Workbench", RectTransform.Fill(), new Workbench(pages));
        }

        var scene = new MainScene(options)
        {
            _surroundings = surroundings,
            PagePanel = pages,
            PageCachePanel = AddPanel("Cache"),
            _lowerPanel = AddPanel("Lower"),
            _loadingPanel = AddPanel("Loading"),
            _upperPanel = AddPanel("Upper"),
            _toast = Toast.Create(),
        };
        scene._lowerPanel.AddChild("Shade", RectTransform.Fill(), new WindowShade(scene._lowerPanel, scene._upperPanel));
        Canvas.Create("Selection", drawOrder: 1000).Object.AddChild("Frame", new RectTransform(), new SelectionFrame());
        return canvas.AddComponent(scene);

        QuarnObject AddPanel(string name) => new(name, RectTransform.Fill(), canvas);
    }
}
