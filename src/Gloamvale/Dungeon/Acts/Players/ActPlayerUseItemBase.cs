namespace InGame;

public abstract class ActPlayerUseItemBase(Player player) : ActPlayerBase(player);
