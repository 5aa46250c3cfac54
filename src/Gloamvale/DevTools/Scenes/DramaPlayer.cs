using GeneratedCommon.Serialization.Json;

namespace InGame;

/// <summary>Plays a story scene that another program, such as an editor, hands over.</summary>
/// <param name="input">Three lines: the title, the libretto as JSON, and the settings of story scenes as JSON.</param>
public sealed class DramaPlayer(TextReader input) : DramaPlayerBase
{
    protected override void Awake()
    {
        Screen.SetResolution(432, 768);
        base.Awake();
    }

    protected override async Task PlayDramaAsync()
    {
        // A terminal answers only when somebody has typed, and the window must not freeze until then.
        var (title, libretto, setting) = await Task.Run(() => (input.ReadLine(), input.ReadLine(), input.ReadLine()));
        if (!string.IsNullOrEmpty(libretto))
        {
            await Play(title, Parse<DramaLibretto>(libretto, "second"), Parse<GameSettingMasterDrama>(setting, "third"));
        }
    }

    private static T Parse<T>(string? line, string which)
    {
        try
        {
            return JsonSerializerFactory.Deserialize<T>(line) ?? throw new FormatException("It is missing.");
        }
        catch (Exception exception)
        {
            throw new InvalidDataException($"The {which} line has to be one {typeof(T).Name} as JSON. {exception.Message}", exception);
        }
    }
}
