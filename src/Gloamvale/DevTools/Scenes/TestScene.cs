using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Common;
using InGame;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Development;

/// <summary>Takes the place of the game, for writers and artists. It touches none of the player's files.</summary>
public sealed class TestScene : FrameworkRootElement
{
    /// <summary>The tool that a command line asks for; null when it asks for none, or in a way that isn't understood.</summary>
    /// <param name="args">The command line.</param>
    /// <param name="input">The standard input.</param>
    public static QuarnBehaviour? FindTool(string[] args, TextReader input) => args switch
    {
        ["--faces"] => new DebugDramaActor(),
        ["--scene", "-"] => new InGame.DramaPlayer(input),
        ["--scene", .. var settings] when new InternalDramaPlayer() is var player && settings.All(setting => TrySet(player, setting)) => player,
        _ => null,
    };

    /// <summary>Builds a tool in an empty world.</summary>
    public static void Build(QuarnBehaviour tool)
    {
        DramaTemplates.Register();
        var canvas = Canvas.Create("Interface").Object;
        canvas.AddComponent(new TestScene());
        canvas.AddChild("Tool", RectTransform.Fill(), tool);
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Application.Current.UnhandledException.Subscribe(Report).AddTo(Disposables);
    }

    /// <summary>A mistake in what was asked for needs no stack trace.</summary>
    private static void Report(Exception exception)
    {
        if (exception is AggregateException { InnerException: InvalidDataException mistake })
        {
            Log.Error(mistake.Message);
        }
        else
        {
            Log.Exception(exception);
        }
    }

    private static bool TrySet(InternalDramaPlayer player, string setting)
    {
        switch (setting.Split('='))
        {
            case ["category", var name] when Enum.TryParse(name, ignoreCase: true, out DramaCategory category):
                player.Category = category;
                return true;
            case ["id", var number] when int.TryParse(number, out var id):
                player.DramaId = id;
                return true;
            case ["character", var number] when int.TryParse(number, out var id):
                player.CharacterId = id;
                return true;
            case ["language", var name] when Enum.TryParse(name, ignoreCase: true, out LanguageCode language):
                player.Language = language.ToString().ToLowerInvariant();
                return true;
            case ["master", var name] when Enum.TryParse(name, ignoreCase: true, out MasterSelection master):
                player.Master = master;
                return true;
            default:
                return false;
        }
    }
}
