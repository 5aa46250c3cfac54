/*
 * Checks how OptionModel hands its settings to listeners and how it reads a damaged settings file.
 * One test stores settings, restarts the game and records what subscribers hear; the other writes
 * raw text as the file and reads the settings from it. Both go through Options, which looks up the
 * model anew on each use and so still fits after Restart.
 */
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Tests.Game;

public sealed class OptionTests : IDisposable
{
    private readonly TestGame _game = new();

    private OptionModel Options => _game.Model.OptionModel;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void WhoeverListensKnowsTheStoredSettingsAtOnce()
    {
        Options.IsUseGamePad = true;
        Options.LanguageCode = LanguageCode.En;
        Options.BgmVolume = 0.5f;
        Options.SaveClientConfig();
        _game.Restart();

        var heard = new List<object>();
        using var gamePad = Options.IsUseGamePadChanged.Subscribe(value => heard.Add(value));
        using var language = Options.LanguageCodeChanged.Subscribe(value => heard.Add(value));
        using var volume = Options.VolumeChanged.Subscribe(config => heard.Add(config.BgmVolume));
        Options.IsUseGamePad = false;
        Options.SeVolume = 0.25f;

        // True and En arrive on subscribing. VolumeChanged stays silent then: its 0.5 follows
        // false, as the change of SeVolume sends the whole config.
        Assert.Equal([true, LanguageCode.En, false, 0.5], heard);
    }

    [Theory]
    [InlineData("", 1, LanguageCode.Undefined)]
    [InlineData("{\"language_code\":2", 1, LanguageCode.Undefined)]
    [InlineData("{\"language_code\":2}", 0, LanguageCode.En)]
    [InlineData("{\"voice_volume\":null}", 1, LanguageCode.Undefined)]
    [InlineData("{\"voice_volume\":3,\"language_code\":6}", 1, LanguageCode.Undefined)]
    [InlineData("{\"voice_volume\":-1,\"language_code\":2}", 0, LanguageCode.En)]
    public void DamagedSettingsAreThoseOfAFirstStart(string text, float volume, LanguageCode language)
    {
        _game.Model.Storage.OpenFolder("Option").Write("config.dat", text);

        Assert.Equal((volume, language), (Options.VoiceVolume, Options.LanguageCode));
    }
}
