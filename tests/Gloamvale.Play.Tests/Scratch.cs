using System.Collections;
using Gloamvale.Play.Tests.App;
using Gloamvale.Play.Tests.Runs;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Startup;
using Quarn;
namespace Gloamvale.Play.Tests;
// script: go:D:F  turn  wait:S  shot:NAME  sh:CMD  reveal  give:ID  bot:N  tour
internal sealed class Scratch(string[] steps) : QuarnBehaviour
{
    private MainScene _scene = null!;
    protected override void Awake()
    {
        RealContent.Load(); Log.Received += e => { if (e.Level == LogLevel.Error) Environment.Exit(1); };
        _scene = MainScene.Build(new LaunchOptions(new DataFolder().Path) { Seed = 1, TimeService = new TimeService([]) });
        AssetBundleAssetLoader.Add(SkippedScene.Template);
        StartRoutine(Play());
    }
    private static System.Diagnostics.Process Sh(string c) => System.Diagnostics.Process.Start("bash", ["-c", c]);
    private IEnumerator Until(Func<bool> done)
    {
        System.Diagnostics.Process? p = null;
        for (var i = 0; !done(); i++)
        {
            if (_scene.DialogManager?.CurrentDialog is { IsLoaded: true } && i % 20 == 0 && p?.HasExited != false) p = Sh("xdotool keydown Return sleep 0.1 keyup Return");
            yield return null;
        }
    }
    private IEnumerator Play()
    {
        yield return Until(() => _scene.GroupNavigator?.CurrentPage is StartupTitlePage && !_scene.LoadingIndicator.IsLoading);
        _scene.Game.SkipBeginning();
        MainSystem run = null!;
        bool Waiting() => run.GameState == GameState.WaitInput && !_scene.DialogManager.IsShowing;
        foreach (var step in steps)
        {
            var a = step.Split(':');
            switch (a[0])
            {
                case "go":
                    if (run is not null) { run.Debug_GoBackTitle(); yield return Until(() => _scene.GroupNavigator.CurrentPage is StartupTitlePage && !_scene.LoadingIndicator.IsLoading); new InterruptionManager(_scene.Game.DungeonModel.DungeonInterruptionStorage, _scene.Game.DungeonModel.DungeonReplayInterruptionStorage).Delete(); }
                    yield return _scene.GroupNavigator.NavigateAsync(PageGroupNames.DungeonKey, new DungeonGroupModel(_scene.Game, int.Parse(a[1]), 1, int.Parse(a[2]), 30));
                    run = Object.World.Find<MainSystem>()!;
                    break;
                case "entered": yield return Until(() => run!.GameState == GameState.FloorEntered); break;
                case "tour": yield return Until(() => run!.GameState == GameState.FloorEntered && Camera.Main!.Transform.Position.X < 6.05f * 90); break;
 case "turn": yield return Until(Waiting); break;
                case "wait": yield return new WaitForSeconds(float.Parse(a[1])); break;
                case "shot": yield return null; Sh($"import -window root /tmp/screen-{a[1]}.png").WaitForExit(); break;
                case "sh": var p = Sh(step[3..]); while (!p.HasExited) yield return null; break;
                case "reveal": run!.RevealMinimap(); run.UpdateMinimap(); break;
                case "give": run!.Debug_GiveEquipItemToPlayer(); run.Debug_GiveItems(300); run.KeyPad.ArrowCount.Object.Transform.Parent!.Object.ActiveSelf = true; run.UIView.UpdateArrowCount(12); break;
                case "hint": run!.KeyPad.StartNavigationItemButton(false); break;
                case "say": run!.Message("Wren hits Mint Slime for 14 damage."); run.Message("Mint Slime looks the other way."); break;
                case "next": run!.Debug_MoveNextFloor(); yield return null; break;
                case "stay": run!.ExecutePlayerStay(); yield return Until(Waiting); break;
                case "bot": for (var i = 0; i < int.Parse(a[1]); i++) { new Bot(run!, 3).Act(); yield return Until(Waiting); } break;
                case "kill":
                    while (run!.GameState != GameState.BossDied) { if (Waiting()) { if (run.GetEnemies().FirstOrDefault(e => e.IsNeighbor(run.Player.Loc)) is { } e) { run.Player.UpdateDir(run.Player.Toward(e)); run.ExecutePlayerAttack(); } else run.ExecutePlayerStay(); } yield return Until(() => !_scene.DialogManager.IsShowing); yield return null; }
                    break;
                case "stairs": yield return Until(() => run!.Floor.IsStairsVisible); break;
            }
        }
        Object.World.Quit();
    }
}
