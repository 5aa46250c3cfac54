/*
 * Plays lists through an AudioPlayer on a scene engine and checks what a recording device could
 * make audible. Time moves only when a test steps the frame loop, sixty steps to the second, so 30
 * steps show as 0.5 and 12 as 0.2. Starting a sound reaches the device without a step.
 * Sound.Device, the categories and the log are static, so whatever a test changes in them has to
 * be put back.
 */
using GeneratedCommon.Tasks;
using PvCommon.Audio;
using PvCommon.Resource;
using Quarn;
using SceneSounds = PvCommon.Audio.Quarn;

namespace PvCommon.Tests.Audio;

/// <summary>Every sound here lasts one second.</summary>
public sealed class AudioPlayerTests : IDisposable
{
    private static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    private readonly FrameLoop _loop = Boot.Start();
    private readonly RecordingDevice _device = new();
    private readonly Sounds _sounds = new();
    private readonly AudioPlayer _player;

    public AudioPlayerTests()
    {
        Sound.Device = _device;
        _player = new AudioPlayer(new SceneSounds.AudioEngineQuarn(new QuarnObject("sounds")) { ResourceProvider = _sounds });
        _loop.Step();
    }

    public void Dispose()
    {
        // The device is shared by the whole process, so a silent one takes the place of this
        // test's recorder.
        Sound.Device = new SilentDevice();
        _loop.World.Close();
    }

    [Fact]
    public void OneOfManyMusicChangesRemains()
    {
        _player.Play(Music("title"), EnsembleMode.IgnoreOrReplaceInCategory);
        _loop.Step(30);
        _player.Play(Music("home"), EnsembleMode.IgnoreOrReplaceInCategory, Second);
        _loop.Step(12);
        // The title has played 42 steps and fades out while home fades in, so for this second both
        // can be heard.
        Assert.Equal("title 0.7, home 0.2", _device.Audible);

        // The names differ, so Replace finds nothing to end and the effects pile up until their
        // category has no more channels. The 2 in the sum stands for the pieces of music, which
        // keep their own channels.
        for (var i = 0; i < 20; i++)
        {
            _player.Play(Effect($"effect {i}"), EnsembleMode.Replace);
        }

        Assert.Equal(2 + AudioCategories.SoundEffect.Channels, _device.Count);

        // Both requests come in the same frame, while title and home are still fading; only the
        // last may be left.
        _player.Play(Music("dungeon"), EnsembleMode.IgnoreOrReplaceInCategory);
        _player.Play(Music("boss"), EnsembleMode.IgnoreOrReplaceInCategory);
        _loop.Step(150);
        // After 2.5 seconds the looped one-second sound is at 0.5 again, and the effects have run
        // out.
        Assert.Equal("boss 0.5", _device.Audible);
        Assert.Equal("boss", Assert.Single(_player.AudioSequencers).PlayList.Name);
    }

    /// <summary>
    /// Pieces a and b have both played for half a second when the request comes. Modes without
    /// InCategory look only for an equal list, the others at everything in the category. The device
    /// lists sounds by their start, which tells a rewound sound from a new one: Rewind gives "a
    /// 0.0, b 0.5" with a still in front, Replace gives "b 0.5, a 0.0".
    /// </summary>
    [Theory]
    [InlineData(EnsembleMode.None, "a", "a 0.5, b 0.5, a 0.0")]
    [InlineData(EnsembleMode.Ignore, "a", "a 0.5, b 0.5")]
    [InlineData(EnsembleMode.Ignore, "c", "a 0.5, b 0.5, c 0.0")]
    [InlineData(EnsembleMode.IgnoreInCategory, "c", "a 0.5, b 0.5")]
    [InlineData(EnsembleMode.Replace, "a", "b 0.5, a 0.0")]
    [InlineData(EnsembleMode.ReplaceInCategory, "a", "a 0.0")]
    [InlineData(EnsembleMode.IgnoreOrReplaceInCategory, "a", "a 0.5")]
    [InlineData(EnsembleMode.IgnoreOrReplaceInCategory, "c", "c 0.0")]
    [InlineData(EnsembleMode.Rewind, "a", "a 0.0, b 0.5")]
    [InlineData(EnsembleMode.RewindInCategory, "a", "a 0.0")]
    public void TheModeDecidesWhatGoesOn(EnsembleMode mode, string name, string audible)
    {
        _player.Play(Music("a"), EnsembleMode.None);
        _player.Play(Music("b"), EnsembleMode.None);
        _loop.Step(30);

        _player.Play(Music(name), mode);

        Assert.Equal(audible, _device.Audible);
    }

    [Fact]
    public void MusicStoppedAndAskedForAgainInOneFramePlays()
    {
        _player.Play(Music("home"), EnsembleMode.IgnoreOrReplaceInCategory);
        _loop.Step(30);
        _player.Stop(AudioCategories.Bgm);
        // No step lies between stopping and asking again. The mode ignores a request for music
        // that is playing, so the stopped list must no longer count as such. The 0.1 below proves
        // a new start; the old sound would be at 0.6.
        _player.Play(Music("home"), EnsembleMode.IgnoreOrReplaceInCategory);
        _loop.Step(6);
        Assert.Equal("home 0.1", _device.Audible);
    }

    [Fact]
    public void AFadeGoesEvenlyFromSilenceAndBack()
    {
        var music = _player.Play(Music("home"), EnsembleMode.None, Second);
        Assert.Equal(0, _device.VolumeOf("home"));
        _loop.Step(30);
        // Half of the fade gives half of the track's volume of 0.5. The tolerance leaves room for
        // a frame or two, each worth about 0.008.
        Assert.Equal(0.25f, _device.VolumeOf("home"), 0.02f);
        _loop.Step(60);
        Assert.Equal(0.5f, _device.VolumeOf("home"));

        var interrupted = music.FadeOut(Second);
        _loop.Step(30);
        // The first fade has come down to 0.25 by now. The second cancels it and starts from
        // there, so half of its second leads to 0.125.
        var fade = _player.FadeOut(AudioCategories.Bgm, Second);
        _loop.Step(30);
        Assert.True(interrupted.IsCanceled);
        Assert.Equal(0.125f, _device.VolumeOf("home"), 0.02f);
        _loop.StepUntilDone(fade);
        Assert.Equal("", _device.Audible);
    }

    [Fact]
    public void AFadeOutOfWhatStopsOrHasNotBegunIsOverAtOnce()
    {
        var stopped = _player.Play(Music("home"), EnsembleMode.None);
        var fade = stopped.FadeOut(Second);
        _player.StopAll();
        // This track waits a second before it sounds, so the fade meets a list that has not begun.
        _player.Play(new PlayList { Tracks = { new Track("late", 1, Second) } }, EnsembleMode.None);
        Assert.True(_player.FadeOutAll(Second).IsCompletedSuccessfully);
        _loop.StepUntilDone(fade);
        // Two seconds are long enough for the waiting track to have started if the fade had not
        // ended it.
        _loop.Step(120);
        Assert.Equal("", _device.Audible);
    }

    [Fact]
    public void TracksFollowEachOtherWithTheirPausesAndRepetitions()
    {
        var list = new PlayList { Tracks = { new Track("twice", 1, TimeSpan.Zero, new LoopCount(2)), new Track("once", 1, Second / 2) } };
        var sequencer = _player.Play(list, EnsembleMode.None);
        var changes = new List<string>();
        // The first track started within Play, before this subscription, so only the second is
        // reported.
        using var starts = sequencer.Playing.Subscribe(start => changes.Add($"start {start.AudioChannel.GetTime()}"));
        using var states = sequencer.Channel.PlayStatusChanged.Subscribe(isPlaying => changes.Add(isPlaying ? "sound" : "silence"));
        var heard = new List<string>();
        _loop.Step(12);
        // Samples are taken at 0.2, 0.7, 1.2 seconds and so on. The first track runs twice until
        // 2.0, the pause lasts until 2.5 and the second track ends at 3.5, which makes the samples
        // at 2.2 and 3.7 empty.
        for (var halfSeconds = 0; halfSeconds < 8; halfSeconds++)
        {
            heard.Add(_device.Audible);
            _loop.Step(30);
        }

        Assert.Equal(["twice 0.2", "twice 0.7", "twice 0.2", "twice 0.7", "", "once 0.2", "once 0.7", ""], heard);
        // The repetition of the first track leaves no "silence" behind, and the channel reports
        // its sound before the sequencer reports the start.
        Assert.Equal(["sound", "silence", "sound", "start 0", "silence"], changes);
        Assert.True(sequencer.Task.IsCompletedSuccessfully);
    }

    [Fact]
    public void MusicWhoseFadeOutWasTakenBackCanStillBeReplaced()
    {
        var title = _player.Play(Music("title"), EnsembleMode.None);
        _loop.Step();
        title.FadeOut(Second).FireAndForget();
        // Setting the volume takes back the fade just begun, so the title plays on and must still
        // be seen as music to replace.
        title.Channel.SetVolume(1);

        _player.Play(Music("home"), EnsembleMode.IgnoreOrReplaceInCategory, Second);
        _loop.Step(90);

        // Sounds are listed by their start, so the title would come first if it were still
        // playing.
        Assert.StartsWith("home", _device.Audible, StringComparison.Ordinal);
    }

    [Fact]
    public void AChangedVolumeIsHeardAtOnce()
    {
        _player.Play(Music("home"), EnsembleMode.None);
        try
        {
            AudioCategories.Bgm.Volume = 0.5f;
            // The category's 0.5 times the track's 0.5, with no step in between.
            Assert.Equal(0.25f, _device.VolumeOf("home"));
        }
        finally
        {
            // The category is static, and its volume would carry over into other tests.
            AudioCategories.Bgm.Volume = 1;
        }
    }

    [Fact]
    public void AnEffectIsLoadedOnce()
    {
        _player.Play(Effect("bell"), EnsembleMode.Replace);
        _player.Play(Effect("bell"), EnsembleMode.Replace);

        Assert.Equal(["bell"], _sounds.Loaded);
    }

    [Fact]
    public void ASoundThatCannotBeLoadedIsSilentAndLoggedOnce()
    {
        var log = new List<LogEntry>();
        Log.Received += log.Add;
        // One name gives no task and the other a failed one. Each is asked for twice but logged
        // once, and its list is over as soon as Play returns.
        foreach (var name in (string[])["missing", "damaged", "missing", "damaged"])
        {
            Assert.True(_player.Play(Effect(name), EnsembleMode.Replace).Task.IsCompletedSuccessfully);
        }

        // Delegates are equal when target and method are, so this removes the handler added above.
        Log.Received -= log.Add;
        Assert.Equal(2, log.Count);
        Assert.Contains("missing", log[0].Text, StringComparison.Ordinal);
        Assert.Empty(_player.AudioSequencers);
    }

    [Fact]
    public void ASceneCanCarryItsSoundsItself()
    {
        var bell = new Clip("bell");
        _loop.World.Resources.Add("Sounds/bell", bell);
        var scene = new QuarnObject("chimes");
        var controller = scene.AddComponent(new SceneSounds.AudioController { ContentRoot = "Sounds" });
        var track = scene.AddComponent(new SceneSounds.Track { AudioClip = bell, Volume = 0.5f, Interval = 0.5f, LoopCount = 2 });
        var list = scene.AddComponent(new SceneSounds.PlayList { Category = SceneSounds.AudioCategoriesQuarn.Bgm, Tracks = [track] });
        _loop.Step();

        var sequencer = new AudioPlayer(controller.AudioEngine!).Play(list, EnsembleMode.None);
        // Half a second of pause, one full run of the clip and 0.2 seconds of the second.
        _loop.Step(30 + 60 + 12);

        Assert.Equal("bell 0.2", _device.Audible);
        Assert.Equal(0.5f, _device.VolumeOf("bell"));
        Assert.Same(AudioCategories.Bgm, sequencer.Channel.Category);
        // The list on the right has no tracks and is still equal, so tracks do not count here. The
        // name comes from the scene object.
        Assert.True(sequencer.PlayList.Equals(new PlayList(AudioCategories.Bgm) { Name = "chimes" }));
    }

    [Fact]
    public void AChannelPlaysOnItsOwnAndAFormerTokenDoesNotStopItsNextSound()
    {
        using var first = new CancellationTokenSource();
        using var second = new CancellationTokenSource();
        var channel = ((SceneSounds.AudioEngineQuarn)_player.Engine).AudioChannels.GetBlankChannel(AudioCategories.Voice);
        channel.Initialize();
        var replaced = channel.Play(Data("hello"), TimeSpan.Zero, first.Token);
        var played = channel.Play(Data("bye"), Second / 2, second.Token);
        // This token belonged to the sound that was already replaced, so cancelling it must leave
        // the next one alone. That one waits 30 steps and has then played for 12.
        first.Cancel();
        _loop.Step(30 + 12);
        Assert.Equal(("bye 0.2", true), (_device.Audible, replaced.IsCompletedSuccessfully));

        _loop.StepUntilDone(played);
        Assert.False(channel.IsUsing);

        played = channel.Play(Data("again"), TimeSpan.Zero, second.Token);
        second.Cancel();
        Assert.Equal(("", false), (_device.Audible, channel.IsUsing));
        _loop.StepUntilDone(played);

        static AudioData Data(string name) => new SceneSounds.AudioDataQuarn(new Track(name), new Clip(name));
    }

    [Fact]
    public void AListThatLosesItsChannelInAPauseDoesNotGoOn()
    {
        // With a single channel the category has to take it from the first list as soon as another
        // one plays.
        var solo = new AudioCategory("solo", 1);
        var list = _player.Play(new PlayList(solo) { Tracks = { new Track("one"), new Track("two", 1, Second) } }, EnsembleMode.None);
        _loop.Step(90);
        // At 1.5 seconds the first track is over and the second is due at 2.0, so the channel is
        // silent but still held.
        Assert.Equal(("", true), (_device.Audible, list.Channel.IsUsing));

        _player.Play(new PlayList(solo) { Tracks = { new Track("other") } }, EnsembleMode.None);
        // This goes on to 2.3 seconds, past the moment when the second track would have begun.
        _loop.Step(48);

        Assert.Equal(("other 0.8", false), (_device.Audible, list.IsPlaying));
    }

    [Fact]
    public void RemovedChannelsEndTheirSoundsAndTakeTheirObjectsAlong()
    {
        var engine = (SceneSounds.AudioEngineQuarn)_player.Engine;
        _player.Play(Music("home"), EnsembleMode.None);
        _player.Play(Effect("bell"), EnsembleMode.None);

        engine.AudioChannels.Remove(AudioCategories.Bgm);

        Assert.Equal("bell 0.0", _device.Audible);
        // The object of the removed music channel has left the engine's root, with no step needed.
        Assert.Equal("se bell", Assert.Single(engine.Root.Transform.Children).Object.Name);
        Assert.Equal("bell", Assert.Single(_player.AudioSequencers).PlayList.Name);
    }

    private static PlayList Music(string name) =>
        new(AudioCategories.Bgm) { Name = name, Tracks = { new Track(name, 0.5f, TimeSpan.Zero, LoopCount.Infinity) } };

    private static PlayList Effect(string name) => new(AudioCategories.SoundEffect) { Name = name, Tracks = { new Track(name) } };

    /// <summary>
    /// Hands out a new clip for any path but two: "missing" gives no task at all and "damaged" a
    /// failed one. Each request is noted first, so failed ones are listed too.
    /// </summary>
    private sealed class Sounds : IResourceProvider
    {
        public List<string> Loaded { get; } = [];

        public Task<T>? LoadAsync<T>(string path)
        {
            Loaded.Add(path);
            return path switch
            {
                "missing" => null,
                "damaged" => Task.FromException<T>(new InvalidDataException("This is no sound.")),
                _ => Task.FromResult((T)(object)new Clip(path)),
            };
        }

        public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => null;

        public void Dispose()
        {
        }
    }

    private sealed class Clip(string name) : SoundClip(name, 1, 100, 100)
    {
        /// <summary>
        /// The device only keeps time, so a test that reaches this has tried to read samples.
        /// </summary>
        public override ISoundReader Open() => throw new InvalidOperationException("Nobody listens.");
    }
}
