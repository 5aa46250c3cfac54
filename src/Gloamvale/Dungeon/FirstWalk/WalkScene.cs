/*
 * Lets a hero walk through an endless series of generated floors. Awake builds the camera,
 * minimap, curtain, sound and hero, which EnterFloor then relies on to show a floor. Each Update
 * reads the input, starts a step if the hero stands still and moves him from _loc towards _next;
 * the two differ just while a step is under way. Arrive ends a step and tries to start another, or
 * hands over to TakeStairs, which holds Update back with _isLeaving while it swaps the floor
 * behind the dark curtain.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Audio;
using Quarn;

namespace InGame.FirstWalk;

/// <summary>A hero who explores one generated floor after the other, each of another kind.</summary>
/// <param name="seed">Decides the first floor.</param>
public sealed class WalkScene(int seed) : QuarnBehaviour
{
    private const float CurtainFade = 0.2f;

    private static readonly FloorBuilder.FloorSetting Setting = new(new FloorSettingMaster
    {
        FloorColSize = 40,
        FloorRowSize = 40,
        FloorRoomMinCount = 7,
        FloorRoomMaxCount = 7,
        DiggingRate = 3,
        WaterRate = 15,
    });

    private static readonly TimeSpan MusicFade = TimeSpan.FromSeconds(1.5);

    // In the order of the floors' kinds; the temple has no music of its own.
    private static readonly IPlayList[] Music =
    [
        Musics.BgmNormal, Musics.BgmIce, Musics.BgmTitle, Musics.BgmSatanCastle1, Musics.BgmForest, Musics.BgmVolcano, Musics.BgmRemains,
    ];

    private static readonly IMapMark[] NoItems = [];
    private static readonly IMapEnemy[] NoEnemies = [];

    /// <summary>
    /// Goes up by one at each staircase, so the same first seed leads to the same series of plans
    /// and kinds.
    /// </summary>
    private int _seed = seed;
    private DirectionInput _input = null!;
    private Camera _camera = null!;
    private RectTransform _minimapPlace = null!;
    private CanvasGroup _curtain = null!;
    private AudioPlayer _audio = null!;
    private SSCharacter _hero = null!;
    private Floor _floor = null!;
    private MapView? _view;
    private Loc _loc;
    private Loc _next;
    /// <summary>
    /// Seconds spent in the current step; zero while the hero stands still.
    /// </summary>
    private float _elapsed;
    private bool _isLeaving;

    private bool IsWalking => _next != _loc;

    protected override void Awake()
    {
        Config.ViewSetting(1, Screen.ReferenceSize);
        SceneTemplates.Register();
        _camera = new QuarnObject("Camera").AddComponent<Camera>();
        _minimapPlace = RectTransform.At(Alignment.UpperRight, 288, 288, -16, -16);
        // Whole pixels for each cell keep its lines even.
        _minimapPlace.LocalScale = new Vector3(4 / 3f, 4 / 3f, 1);
        _ = new QuarnObject("Minimap", _minimapPlace, Canvas.Create("Interface").Object);
        _curtain = Canvas.Create("Curtain", drawOrder: 1).Object.AddComponent(new CanvasGroup { BlocksPointer = false });
        _curtain.Object.AddChild("black", RectTransform.Fill(), new Image { Color = Color.Black });
        Global.KinemoraView = new QuarnObject("KinemoraCameraView").Transform;
        _audio = new AudioPlayer(new AudioEngineQuarn(Object) { ResourceProvider = new AssetManager().Sounds });
        _hero = SSCharacter.Create(CharacterType.Player, 0);
        // The hero and the camera are looked up at each call, so the direction is measured from
        // where he is now.
        _input = new DirectionInput(pixels => _camera.ToWorld(pixels) - new Vector2(_hero.Position.X, _hero.Position.Y));
        EnterFloor();
        StartRoutine(OpenCurtain());
    }

    protected override void Update()
    {
        // Runs even while leaving, because DirectionInput counts frames; a tap made in the dark
        // can still be taken on the next floor.
        _input.Read();
        if (_isLeaving)
        {
            return;
        }

        if (!IsWalking)
        {
            StartStep();
        }

        // Asked again because StartStep may just have set _next. A step that begins here already
        // gets this frame's time.
        if (!IsWalking)
        {
            return;
        }

        _elapsed += Time.DeltaTime;
        if (_elapsed >= Config.WalkingDuration)
        {
            Arrive();
        }

        PlaceHero();
    }

    protected override void OnDestroy() => LeaveFloor();

    private void EnterFloor()
    {
        LeaveFloor();
        var plan = FloorBuilder.FloorBuilder.CreateRandomMap(Setting, _seed);
        // The cast to uint keeps the kind between 0 and 6 for negative seeds too: -1 becomes
        // 4294967295, which gives 3. Music needs an entry for each of these kinds.
        _floor = new Floor(new MapModel(plan, (int)((uint)_seed % 7), FloorType.Normal));
        _audio.Play(Music[_floor.MapChipId], EnsembleMode.IgnoreOrReplaceInCategory, MusicFade);

        LayerManager.CreateAllLayer(
            new(LayerManager.Map, Transform, BundlePath.GetMapLayer()),
            new(LayerManager.Minimap, _minimapPlace, BundlePath.GetMinimapLayer()),
            new(LayerManager.Spotlight, Transform, BundlePath.GetSpotlightLayer()));
        _view = new MapView(_floor.Map);

        // Prefers a room without the stairs, and takes the first room if there is none.
        var room = Array.Find(_floor.Rooms, room => !_floor.IsStairsRoom(room)) ?? _floor.Rooms[0];
        // Equal cells mean standing still. Both must be set before LookAround and PlaceHero, which
        // read them.
        _next = _loc = room.RoomCellLocs[room.RoomCellLocs.Count / 2];
        _elapsed = 0;
        LookAround();
        PlaceHero();
    }

    /// <summary>
    /// Also runs before the first floor, when there is no view yet, and when the scene is
    /// destroyed.
    /// </summary>
    private void LeaveFloor()
    {
        _view?.Dispose();
        LayerManager.RemoveAllLayer();
    }

    private void StartStep()
    {
        if (_input.Take() is not { } dir)
        {
            return;
        }

        // Comes before the check, so that the hero turns towards a wall even though he can't go
        // there.
        _hero.PlayWalk(dir);
        if (!_floor.CanAdvance(_loc, dir, canMoveWater: false))
        {
            return;
        }

        _next = _loc.Forward(dir);
        // The destination is revealed as the step begins, not when the hero gets there.
        LookAround();
    }

    private void Arrive()
    {
        _loc = _next;
        // Stairs end the walk even if a key is held, since no further step is started.
        if (_loc == _floor.StairsLoc)
        {
            StartRoutine(TakeStairs());
            return;
        }

        // What is left of the frame belongs to the next step, so that a held key walks on evenly.
        _elapsed -= Config.WalkingDuration;
        // If a step takes 0.2 seconds and _elapsed was 0.23, the next one begins with 0.03 already
        // walked.
        StartStep();
        if (!IsWalking)
        {
            // Without a next step the remainder is dropped, or a later step would begin partway.
            _elapsed = 0;
        }
    }

    private IEnumerator TakeStairs()
    {
        // Stays set until the new floor stands, so Update can't move the hero on a floor that is
        // being replaced. It is cleared before the curtain opens, so he can walk during the fade.
        _isLeaving = true;
        _audio.Play(SoundEffects.SystemFloorTransition, EnsembleMode.None);
        yield return _curtain.FadeAsync(1, CurtainFade);

        // The dark frame is drawn before the next floor is built, which takes a moment.
        yield return null;
        _seed++;
        EnterFloor();
        _isLeaving = false;
        yield return OpenCurtain();
    }

    private IEnumerator OpenCurtain()
    {
        // The first frame of a floor takes long: its pictures go to the graphics card.
        yield return new WaitForSeconds(0.15f);
        yield return _curtain.FadeAsync(0, CurtainFade);
    }

    /// <summary>
    /// Works from _next, so call it after each change of that cell. A cell outside all rooms counts
    /// as a passage.
    /// </summary>
    private void LookAround()
    {
        var seen = _floor.Map.MappingModel;
        if (_floor.FindRoom(_next) is { } room)
        {
            seen.VisitRoom(room, isBlindness: false);
        }
        else
        {
            seen.VisitPassage(_next, isBlindness: false);
        }

        _view!.UpdateSpotlight(_next, isBlindness: false, isBright: false);
        _view.MiniMap.UpdateIconAll(_next, StatusType.None, NoEnemies, NoItems);
    }

    private void PlaceHero()
    {
        var depth = SSCharacter.GetMovingPositionZ(_loc, _next);
        // Lerp clamps the share of the step, so a long frame leaves the hero at the edge of _next
        // and not beyond it.
        var position = Utils.Lerp(_loc.ToPosition(), _next.ToPosition(), _elapsed / Config.WalkingDuration, depth);
        _hero.UpdatePosition(position);
        _camera.Transform.Position = Utils.SubstituteZ(position + Utils.GetCameraOffset(), 0);
        _view!.UpdatePassageSpotlightPosition(position);
    }
}
