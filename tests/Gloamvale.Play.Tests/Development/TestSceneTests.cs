/*
 * Runs the development tools that a command line asks for, such as a story scene or the face
 * viewer, in a frame loop without a window, and judges them by the texts on the screen and the
 * errors in the log. Start has to come first: it begins to collect errors, boots the loop, loads
 * the content and builds the tool. StepUntil then drives the frames until a condition holds, and
 * Dispose stops collecting before it closes the world.
 */
using System.Diagnostics;
using GeneratedCommon.Serialization.Json;
using Pelvane.Drama.Views.Quarn;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Development;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon;
using Quarn;

namespace Gloamvale.Play.Tests.Development;

public sealed class TestSceneTests : IDisposable
{
    private const string FirstLine = "Once upon a time, on a stage...";

    private readonly List<string> _errors = [];
    private FrameLoop _loop = null!;
    private HeadlessPlayer _player = null!;

    public void Dispose()
    {
        // Log.Received outlives the test, so a handler left behind would go on filling this list.
        // The loop is null where a test never called Start.
        Log.Received -= Collect;
        _loop?.World.Close();
    }

    [Theory]
    [InlineData("--scene", "むかしむかし、舞台のうえで。")]
    [InlineData("--scene category=debug id=1 language=en master=Release", FirstLine)]
    public void ASceneOfTheTablesPlays(string commandLine, string line)
    {
        Start(commandLine);
        StepUntil(() => _player.Texts.Contains(line));
        Assert.Empty(_errors);
    }

    [Fact]
    public void ASceneFromTheInputPlaysToItsEnd()
    {
        string input;
        // The host is disposed before its folder, and both before Start boots a second loop. The
        // input is therefore turned into text in here, while the masters are at hand.
        using (var folder = new DataFolder())
        using (var host = new GameHost(folder.Path))
        {
            host.AwaitPage<StartupTitlePage>();
            var masters = host.Game.Masters;
            var libretto = masters.GetDrama((int)DramaCategory.Debug)!.Dramas[0].Librettos[0];
            libretto.Sections = libretto.Sections[..1];
            // Three lines: title, libretto, settings. The JSON must not contain line breaks, or
            // the third line would be read from the middle of the libretto.
            input = $"Rehearsal\n{libretto.ToJson()}\n{masters.DramaSettingMaster.ToJson()}\n";
        }

        Start("--scene -", input);
        StepUntil(() => _player.Texts.Contains(FirstLine));
        StepUntil(() =>
        {
            _player.Click(default(System.Numerics.Vector2));
            return _loop.World.IsQuitting;
        });
        Assert.Empty(_errors);
    }

    [Theory]
    [InlineData("--scene -", "", null)]
    [InlineData("--scene -", "Title\n\n{}", null)]
    [InlineData("--scene -", "Title\n{ broken\n{}", "second line")]
    [InlineData("--scene -", "Title\n{}", "third line")]
    [InlineData("--scene id=999", "", "no story scene 999")]
    [InlineData("--scene character=2", "", "no version for character 2")]
    public void WithoutASceneTheProgramEndsAndSaysWhy(string commandLine, string input, string? error)
    {
        Start(commandLine, input);
        StepUntil(() => _loop.World.IsQuitting);
        // A null error stands for an end without complaint, as with empty input. The list is then
        // empty and Assert.All has nothing to check.
        Assert.Equal(error is null ? 0 : 1, _errors.Count);
        Assert.All(_errors, text => Assert.Contains(error!, text));
    }

    [Theory]
    [InlineData("--scene id=first")]
    [InlineData("--scene language=../..")]
    [InlineData("--develop")]
    public void OtherCommandLinesAskForNoTool(string commandLine) => Assert.Null(TestScene.FindTool(commandLine.Split(' '), TextReader.Null));

    [Fact]
    public void TheViewerShowsTheFacesOfTheTypedActor()
    {
        Start("--faces");
        _loop.Step(5);
        _player.Click("001");
        _player.Type("abc");
        _player.Press(Key.Enter);
        _player.Click(_loop.World.Find<InputField>()!.RectTransform.WorldBounds.Center);
        _player.Type("2");
        _player.Press(Key.Enter);
        _player.Click("Create");
        _loop.Step(5);
        Assert.Equal(2, _player.Texts.Count(text => text == "00002"));
        var calm = GetFace();

        _player.Click("02");
        _loop.Step(5);

        Assert.Contains("02 (Smile)", _player.Texts);
        Assert.NotEqual(calm, GetFace());
        Assert.Empty(_errors);

        // Looks the image up anew at each call, so a face whose object was replaced is seen too.
        ImagePatch? GetFace() => _loop.World.Find<SpriteElementStateGroup>()!.Object.GetComponent<Image>()!.Patch;
    }

    private void Start(string commandLine, string input = "")
    {
        // Comes before the boot, so that errors from booting and loading count as well.
        Log.Received += Collect;
        _loop = Boot.Start();
        RealContent.Load();
        _player = new HeadlessPlayer(_loop);
        TestScene.Build(TestScene.FindTool(commandLine.Split(' '), new StringReader(input))!);
    }

    /// <summary>
    /// Errors do not stop the waiting, since some tests expect them; they appear in the message
    /// after 30 seconds of real time.
    /// </summary>
    private void StepUntil(Func<bool> isDone)
    {
        var watch = Stopwatch.StartNew();
        while (!isDone())
        {
            Assert.True(watch.Elapsed.TotalSeconds < 30, $"Waited in vain. {_player} {string.Join('\n', _errors)}");
            _loop.Step();
        }
    }

    private void Collect(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
        {
            _errors.Add(entry.Text);
        }
    }
}
