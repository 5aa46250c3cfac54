/*
 * Gives the title's settings dialog the few parts of the game model that it needs, and passes its
 * calls on to the backup and option models.
 */
namespace Pelvane.Gloamvale.Pages;

/// <summary>The options of the title, or its backup menu.</summary>
public sealed class TitleSettingDialogModel(GameModel gameModel, bool isDungeonSuspended, bool isCloudMenu)
{
    public GameModel GameModel => gameModel;

    /// <summary>
    /// Fixed when the dialog is made, unlike the tutorial state and the play time, which are read
    /// from the game at each call.
    /// </summary>
    public bool IsDungeonSuspended => isDungeonSuspended;

    public bool IsCloudMenu => isCloudMenu;

    public bool IsTutorialCleared => gameModel.DungeonModel.IsTutorialCleared;

    /// <summary>
    /// Counted in whole or part seconds by the backup model, so 5400 becomes 1:30:00.
    /// </summary>
    public TimeSpan TotalDungeonPlayTime => TimeSpan.FromSeconds(gameModel.BackupModel.TotalDungeonPlayTimeSeconds);

    public void SaveClientConfig() => gameModel.OptionModel.SaveClientConfig();

    public Backup GetBackupData() => gameModel.BackupModel.GetBackup();

    public byte[] Serialize(Backup backup) => gameModel.BackupModel.Serialize(backup);

    /// <inheritdoc cref="BackupModel.Deserialize"/>
    public Backup? Deserialize(byte[] data) => gameModel.BackupModel.Deserialize(data);

    public void ResetFromBackup(Backup backup) => gameModel.BackupModel.ResetFromBackup(backup);
}
