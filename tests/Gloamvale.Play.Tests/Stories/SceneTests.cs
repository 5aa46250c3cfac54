using System.Numerics;
using GeneratedCommon.Drama;
using Gloamvale.Content.Tables;
using Pelvane.Drama.Views.Quarn;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Audio;
using PvCommon.Audio.Quarn;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Quarn;

namespace Gloamvale.Play.Tests.Stories;

/// <summary>Reads story scenes on the screen and plays them with mouse, keys and gamepad.</summary>
public sealed class SceneTests : IDisposable
{
    private static readonly Vector2 Page = new(0, -420);

    private static readonly Dictionary<LanguageCode, CacheMasterRepository> Tables =
        TableBuild.Read(TableBuild.ReadFiles(), new Mistakes()).ToDictionary(entry => entry.Key, entry => new CacheMasterRepository(entry.Value));

    private readonly List<LogEntry> _errors = [];
    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;
    private readonly QuarnObject _screen = Canvas.Create("Interface").Object;
    private readonly GamePadController _gamePad;
    private readonly AudioPlayer _audio;

    public SceneTests()
    {
        RealContent.Load();
        DramaTemplates.Register();
        _player = new HeadlessPlayer(_loop);
        _screen.AddComponent(new FrameworkRootElement());
        _gamePad = _screen.AddComponent(new GamePadController());
        _audio = new AudioPlayer(new AudioEngineQuarn(_screen) { ResourceProvider = new AssetManager().Sounds });
        Log.Received += Note;
        _loop.Step();
    }

    public static TheoryData<LanguageCode> Languages => [.. Tables.Keys];

    public void Dispose()
    {
        Log.Received -= Note;
        _loop.World.Close();
    }

    /// <summary>Each scene is played until every choice that can be reached has been taken.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void EverySceneCanBePlayedToItsEndOnEveryWay(LanguageCode language)
    {
        foreach (var scene in Tables[language].Dramas.SelectMany(static category => category.Dramas))
        {
            foreach (var libretto in scene.Librettos)
            {
                var ways = new Dictionary<BranchItem, int>();
                do
                {
                    var choices = Play(libretto, language, ways);
                    if (choices == 0)
                    {
                        break;
                    }
                }
                while (ways.ContainsValue(0));
            }
        }
    }

    /// <summary>The lower of two choices is taken.</summary>
    [Theory]
    [InlineData("mouse")]
    [InlineData("keys")]
    [InlineData("gamepad")]
    public void AChoiceIsMadeWith(string device)
    {
        var (scene, _) = Start(Fork);
        WaitFor("Left or right?");
        Press(device, Page, Key.Enter, GamepadButtons.South);
        WaitFor("Right");
        if (device != "mouse")
        {
            Press(device, default, Key.Down, GamepadButtons.Down);
        }

        Press(device, new Vector2(0, 130), Key.Enter, GamepadButtons.South);
        WaitFor("A cake!");
        Assert.DoesNotContain("Left", _player.Texts);
        Press(device, Page, Key.Enter, GamepadButtons.South);
        _loop.StepUntilDone(scene);
    }

    /// <summary>Who taps on doesn't choose yet, but who presses an arrow so soon means it.</summary>
    [Fact]
    public void AChoiceCanBeReadBeforeItIsMade()
    {
        Start(Fork);
        WaitFor("Left or right?");
        _player.Press(Key.X);
        _loop.StepUntil(() => _player.Texts.Contains("Right"));

        _player.Press(Key.Down, frames: 5);
        _player.Press(Key.X, frames: 5);
        _loop.Step(30);
        Assert.Contains("Left", _player.Texts);

        _player.Press(Key.X);
        WaitFor("A cake!");
    }

    [Fact]
    public void ATapCompletesTheLineAndTheNextOneTurnsThePage()
    {
        Start(new DramaLibretto { Sections = [Say("one", "This line takes its time."), Say("two", "So does this.")] });
        _loop.Step(20);
        var window = _screen.GetComponentsInChildren<MessageComponent>().First(static window => window.WaitingIcon is not null);
        Assert.False(window.WaitingIcon!.ActiveSelf);

        _player.Click(Page);
        _loop.Step(5);
        Assert.Equal("This line takes its time.", window.Text!.Content);
        Assert.True(window.WaitingIcon.ActiveSelf);

        _player.Click(Page);
        _loop.Step(5);
        Assert.Contains("So does this.", _player.Texts);
    }

    /// <summary>A second key follows the first one some frames later, as when a finger hits both.</summary>
    [Theory]
    [InlineData(5, Key.X, 10, Key.C, "One...")] // still meant for a fight
    [InlineData(5, Key.X, 5, Key.M, "One...")]
    [InlineData(20, Key.X, 22, Key.C, "One")]
    [InlineData(20, Key.C, 24, Key.Space, "One")]
    [InlineData(20, Key.X, 25, Key.C, "Two...")]
    [InlineData(20, Key.X, 20, Key.M, "")]
    public void APageIsTurnedOnlyOnPurpose(int first, Key firstKey, int second, Key secondKey, string shown)
    {
        var (scene, view) = Start(new DramaLibretto { Sections = [Say("one", "One" + new string('.', 50)), Say("two", "Two" + new string('.', 50))] }, canSkip: true);
        for (var frame = 0; frame < 40; frame++)
        {
            Press(frame == first, firstKey);
            Press(frame == second, secondKey);
            _loop.Step();
        }

        var text = view.GetComponentsInChildren<MessageComponent>().First(static window => window.WaitingIcon is not null).Text!;
        var isTyping = text.Content.Contains("<color");
        Assert.Equal(shown, scene.IsCompleted ? "" : text.Content[..3] + (isTyping ? "..." : ""));

        void Press(bool isDown, Key key)
        {
            if (isDown)
            {
                _player.Hold(key);
            }
        }
    }

    /// <summary>Neither words nor tags jump about while they are typed.</summary>
    [Fact]
    public void ALineStandsInItsPlaceFromTheFirstLetterOn()
    {
        Start(new DramaLibretto { Sections = [Say("one", "Mind the <color=red>red</color> one.")] });
        _loop.StepUntil(() => _player.Texts.Contains("Mind the red one."));
        var text = _screen.GetComponentsInChildren<MessageComponent>().First(static window => window.WaitingIcon is not null).Text!;
        while (text.Content.Split("<color=#00000000>") is [_, var hidden])
        {
            Assert.Equal("Mind the red one.", text.PlainContent);
            Assert.DoesNotContain("color", hidden);
            _loop.Step();
        }

        Assert.Equal("Mind the <color=red>red</color> one.", text.Content);
    }

    [Fact]
    public void SkippingEndsTheSceneWithoutAnotherTap()
    {
        var (scene, view) = Start(new DramaLibretto { Sections = [Say("one", "A long story..."), Say("two", "...that goes on.")] }, canSkip: true);
        _loop.Step(20);
        _player.Click(TermDefinition.DramaView.Skip);

        _loop.StepUntilDone(scene);
        Assert.Equal(0, view.GetComponent<CanvasGroup>()!.Alpha);
        Assert.Empty(_errors);
    }

    [Fact]
    public void ASceneIsAsLoudAsTheGameAndItsMusicEndsWithIt()
    {
        var village = _audio.Play(Musics.BgmHome, EnsembleMode.Replace);
        var (scene, _) = Start(new DramaLibretto
        {
            Sections =
            [
                new()
                {
                    Identifier = "party",
                    Actions = [new DramaActionPlayMusic { Name = "20170606_Gloamvale_Title" }, new DramaActionPlaySoundEffect { Name = "victory" }],
                    TalkActor = Say("", "Cheers!").TalkActor,
                },
            ],
        });
        WaitFor("Cheers!");
        Assert.Equal([Musics.Volume, SoundEffects.Volume], _audio.AudioSequencers.Except([village]).Select(static sound => sound.PlayList.Tracks.Single().Volume));

        _player.Click(Page);
        _loop.StepUntilDone(scene);
        _loop.Step(60);
        Assert.DoesNotContain(_audio.AudioSequencers, sound => sound != village && sound.PlayList.Category == AudioCategories.Bgm);
    }

    /// <summary>A scene's own music ends with it, so one that stops the floor's leaves the fight silent.</summary>
    [Fact]
    public void AFightHasItsMusicAlsoAfterTheBossHasSpoken()
    {
        var tables = Tables[LanguageCode.En];
        var scenes = tables.Dramas.Single(static category => category.Id == (int)DramaCategory.Boss).Dramas;
        foreach (var boss in tables.Enemys.Where(static enemy => enemy.BossEncounterDramaId is not null))
        {
            _audio.Play(Musics.BgmBoss, EnsembleMode.IgnoreOrReplaceInCategory);
            Play(scenes.Single(scene => scene.Id == boss.BossEncounterDramaId).Librettos[0], LanguageCode.En, []);
            _loop.Step(60);

            Assert.True(_audio.AudioSequencers.Any(static sound => sound.PlayList.Category == AudioCategories.Bgm), $"{boss.Name} is fought in silence.");
        }
    }

    [Fact]
    public void AnActorWhoseFaceChangesQuicklyBlinksNoMoreOften()
    {
        var face = AssetBundleAssetLoader.Load<Template>($"{AssetManager.DramaImagePath}/Actor/00001/001").Create(_screen).GetComponent<SpriteElementStateGroup>()!;
        for (var i = 0; i < 10; i++)
        {
            _loop.Step(10);
            face.SetFaceType(i % 2 == 0 ? DramaActorExtensions.FaceType.Smile : DramaActorExtensions.FaceType.Normal);
        }

        var picture = face.Object.GetComponent<Image>()!;
        face.SetBlink();
        var (open, blinks) = (picture.Patch, 0);
        for (var frame = 0; frame < 30 * Time.StepsPerSecond; frame++)
        {
            var wasOpen = picture.Patch == open;
            _loop.Step();
            blinks += wasOpen && picture.Patch != open ? 1 : 0;
        }

        Assert.InRange(blinks, 12, 24);
    }

    [Fact]
    public void ASceneThatFailsEndsAndSaysWhy()
    {
        var (scene, view) = Start(new DramaLibretto { Sections = [new() { Identifier = "cliff", Actions = [new DramaActionLoadSection { SectionIdentifier = "bridge" }] }] });

        _loop.StepUntilDone(scene);
        Assert.Equal(0, view.GetComponent<CanvasGroup>()!.Alpha);
        Assert.Contains("'cliff': Drama Procedure \"bridge\" is not found.", Assert.Single(_errors).Text);
    }

    [Fact]
    public void ATalkFromNowhereAndAnEmptyNarrationAreRefusedBeforeTheSceneBegins()
    {
        var talk = new DramaSection { Identifier = "talk", TalkActor = new() { Alignment = (PortraitAlignment)7, Messages = [] } };
        var narration = new DramaSection { Identifier = "narration", Actions = [new DramaActionShowNarration { Messages = [] }] };

        Assert.IsType<ArgumentException>(Start(new DramaLibretto { Sections = [talk] }).Scene.Exception?.InnerException);
        Assert.IsType<InvalidOperationException>(Start(new DramaLibretto { Sections = [narration] }).Scene.Exception?.InnerException);
    }

    private static DramaLibretto Fork => new()
    {
        Sections =
        [
            Say("question", "Left or right?"),
            new() { Identifier = "choice", Actions = [new DramaActionBranchSection { Items = [new() { Description = "Left", SectionIdentifier = "left" }, new() { Description = "Right", SectionIdentifier = "right" }] }] },
            Say("left", "A wall."),
            new() { Identifier = "end", Actions = [new DramaActionExit()] },
            Say("right", "A cake!"),
            new() { Identifier = "end of cake", Actions = [new DramaActionExit()] },
        ],
    };

    private static DramaSection Say(string name, string line) =>
        new() { Identifier = name, TalkActor = new() { Messages = [new() { Message = line }] } };

    private void Press(string device, Vector2 point, Key key, GamepadButtons button)
    {
        switch (device)
        {
            case "mouse":
                _player.Click(point);
                break;
            case "keys":
                _player.Press(key);
                break;
            default:
                _player.Press(button);
                break;
        }
    }

    /// <summary>Waits until a text has been typed and takes an answer.</summary>
    private void WaitFor(string text)
    {
        _loop.StepUntil(() => _screen.GetComponentsInChildren<Text>().Exists(shown => shown.Content == text));
        _loop.Step(30);
    }

    private int Play(DramaLibretto libretto, LanguageCode language, Dictionary<BranchItem, int> ways)
    {
        var branches = libretto.Sections.SelectMany(static section => section.Actions ?? []).OfType<DramaActionBranchSection>().ToList();
        var (scene, view) = Start(libretto, language);
        var choices = 0;
        for (var taps = 0; !scene.IsCompleted; taps++)
        {
            Assert.True(taps < 1000, $"The scene doesn't end. {_player}");
            var texts = _player.Texts;
            if (branches.Find(branch => branch.Items.All(item => texts.Contains(item.Description))) is { } branch)
            {
                foreach (var item in branch.Items)
                {
                    ways.TryAdd(item, 0);
                }

                var way = branch.Items.MinBy(item => ways[item])!;
                _loop.Step(30);
                _player.Click(way.Description);
                _loop.StepUntil(() => !_player.Texts.Contains(way.Description));
                ways[way]++;
                choices++;
            }
            else
            {
                _player.Click(Page);
            }

            foreach (var window in view.GetComponentsInChildren<MessageComponent>().Where(static window => window.Text!.Wraps))
            {
                Assert.True(window.Text!.PreferredHeight <= window.Text.RectTransform.Height, $"This is too long for its window: {window.Text.PlainContent}");
            }
        }

        _loop.StepUntilDone(scene);
        view.Destroy();
        Assert.Empty(_errors);
        return choices;
    }

    private (Task Scene, QuarnObject View) Start(DramaLibretto libretto, LanguageCode language = LanguageCode.En, bool canSkip = false)
    {
        var view = DramaView.Template.Create(_screen);
        var scene = view.GetComponent<IDramaView>()!.Play(
            "Test", libretto, Tables[language].DramaSettingMaster, new AssetManager().Dramas, _audio, _gamePad, canSkip, CancellationToken.None);
        return (scene, view);
    }

    private void Note(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
        {
            _errors.Add(entry);
        }
    }
}
