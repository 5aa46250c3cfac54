using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <content>Floors outside the dungeons, where scenes play.</content>
public sealed partial class MainSystem
{
    private const int ExpeditionFloorNumber = -100;
    private const int OpeningFloorNumber = -200;

    private static readonly Loc LandmarkLoc = new(20, 10);

    private IEnumerator MoveExpeditionFloor(MasterRepository masters, ExpeditionResult expeditionResult)
    {
        var master = expeditionResult.ExpeditionMaster!;
        using var transition = CreateFloorTransition(null, _model.IsDay);
        yield return Task.WhenAll(
            this.FadeOut(AudioCategories.Bgm), FadeIn(transition, ExpeditionFloorNumber, isReplayRecording: false));
        CleanupFloor();
        yield return null;

        BuildScenery(ExpeditionFloorNumber, master.MapChipId);
        Debug_SetupExploration(master.MapChipId);
        yield return transition.FadeOutAsync();
        this.Play(Musics.GetPlayList(master.Bgm));
        Execute(new ActPlayerExpedition(
            Player, expeditionResult.Character, expeditionResult.Reward, expeditionResult.DramaId));
    }

    private IEnumerator MoveOpeningFloor()
    {
        using var transition = CreateFloorTransition(null);
        yield return FadeIn(transition, ExpeditionFloorNumber, isReplayRecording: false);
        CleanupFloor();
        yield return null;

        BuildScenery(OpeningFloorNumber, null);
        AddAct(new ActPlayerOpening(Player, NavigationToken));
        yield return new WaitForSeconds(0.5f);
        yield return transition.FadeOutAsync();
        ChangeGameState(GameState.Act);
    }

    private void BuildScenery(int floorNumber, int? mapChipId)
    {
        SetupAllLayer();
        var result = DebugFloorCreator.CreateFloor(floorNumber, Player, mapChipId, this);
        SetFloor(result.Floor);
        Player.UpdateLoc(result.PlayerLoc);
        LookAtFloor();
        HideUi();
        _mapView!.UpdateSpotlight(Player.Loc, isBlindness: false, isBright: true);
    }

    /// <summary>Shows the stairs by which the explorer arrives. The player stays unseen and only carries the camera.</summary>
    private void Debug_SetupExploration(int mapChipId)
    {
        Player.Visible = false;
        var sprites = AssetBundleAssetLoader.LoadAll<Sprite>(BundlePath.GetMapChipSet(mapChipId));
        var chip = QuarnUtils.Create(BundlePath.GetMapChipPrefab(), LayerManager.GetLayer(LayerManager.Map).Transform);
        chip.Transform.LocalScale = Utils.GetMapChipScale();
        chip.Transform.Position = Utils.SubstituteZ(LandmarkLoc.ToPosition(), 0);
        var renderer = chip.GetComponent<SpriteRenderer>()!;
        renderer.Sprite = sprites[MapChipNo.Upstairs];
        renderer.SortingOrder++;
    }
}
