using GeneratedCommon.Serialization.Json;
using InGame;

namespace Pelvane.Gloamvale.Development;

/// <summary>The run that the workbench changes.</summary>
public sealed class DebugDungeonDialogModel(MainSystem mainSystem, Dungeon dungeon)
{
    public MainSystem MainSystem { get; } = mainSystem;

    public Dungeon Dungeon { get; } = dungeon;

    public DebugInfo CreateDebugInfo() => new()
    {
        ClientVersion = Platform.Version,
        BuildNumber = BuildNumber.GetBuildNumber(),
        DeviceName = Platform.DeviceModel,
        OsVersion = Platform.OperatingSystem,
        MasterVersion = MasterVersion.Latest,
    };

    /// <summary>The run as text, to go with the description of a fault.</summary>
    public string CreateDebugDungeonInterruptionDataJson() =>
        new DebugDungeonInterruptionData { DebugInfo = CreateDebugInfo(), Data = MainSystem.ToInterruptionData() }.ToJson()!;
}
