/*
 * Hands the shared game model to the title page and to the dungeon groups for the tutorial and the
 * opening, making a new model at each call.
 */
using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale.Pages.Startup;

public sealed class StartupGroupModel(GameModel gameModel)
{
    public GameModel GameModel => gameModel;

    public StartupTitlePageModel GetStartupTitle() => new(this);

    public DungeonGroupModel CreateTutorialDungeonGroupModel() => new DungeonGroupModel(gameModel).CreateModelForTutorial();

    public DungeonGroupModel CreateOpeningDungeonGroupModel() => DungeonGroupModel.CreateModelForOpening(gameModel);
}
