/*
 * Shows equipment by swapping textures in fixed slots of the sprite and by hiding or showing its
 * parts. _isEquipWeapon and _equipWeaponImageId hold what is equipped, apart from what the hand
 * shows for the moment. HoldWand, HoldThing, FreeHand and HideWeapon change just the picture and
 * note in _weaponRestoreState what has to be undone. PlayWalk then calls RestoreEquipmentWeapon,
 * which brings the picture back in line with the two fields. Shields and headgear take no such
 * detour.
 */
namespace InGame;

public sealed partial class SSCharacter
{
    private const int ArrowSlot = 1;
    private const int HeadgearSlot = 2;
    private const int ShieldSlot = 4;
    /// <summary>
    /// Swords and the wand share this slot, so after a wand the sword's texture has to be loaded
    /// again.
    /// </summary>
    private const int WeaponSlot = 5;
    private const int WandImageId = 1;

    private readonly int _weaponPart;
    private readonly int _shieldPart;
    private readonly int _headgearPart;
    private readonly int _trailPart;
    /// <summary>
    /// Says what is equipped, not what is visible; a new sprite counts as armed.
    /// </summary>
    private bool _isEquipWeapon = true;
    /// <summary>
    /// Set by EquipWeapon; ChangeEquipWeaponTexture alone changes the picture without recording it
    /// here.
    /// </summary>
    private int _equipWeaponImageId;
    private SSPlayerEquipmentWeaponRestoreState _weaponRestoreState;

    /// <summary>What the next walk has to put right after the hand held something else.</summary>
    private enum SSPlayerEquipmentWeaponRestoreState
    {
        None,
        Visible,
        VisibleAndImage,
    }

    /// <summary>Shows what the character wears; things that aren't worn visibly change nothing.</summary>
    public void Equip(ItemMaster item)
    {
        switch (item.Type)
        {
            case ItemCategoryType.Weapon:
                EquipWeapon(item.ImageId);
                break;
            case ItemCategoryType.Shield:
                EquipShield(item.ImageId);
                break;
            case ItemCategoryType.Headgear:
                EquipHeadgear(item.ImageId);
                break;
        }
    }

    public void EquipWeapon(int imageId)
    {
        ChangeEquipWeaponTexture(imageId);
        _equipWeaponImageId = imageId;
        // A restore that is still pending reads this flag and the image above, so it shows the new
        // weapon and not the one before.
        _isEquipWeapon = true;
        SetWeaponHidden(false);
    }

    public void EquipShield(int imageId)
    {
        ChangeEquipShieldTexture(imageId);
        Root.SetHidden(_shieldPart, isHidden: false);
    }

    public void EquipHeadgear(int imageId)
    {
        ChangeEquipHeadgearTexture(imageId);
        Root.SetHidden(_headgearPart, isHidden: false);
    }

    public void RemoveWeapon()
    {
        // With this off, a pending restore hides the weapon part instead of showing it.
        _isEquipWeapon = false;
        SetWeaponHidden(true);
    }

    public void RemoveShield() => Root.SetHidden(_shieldPart, isHidden: true);

    public void RemoveHeadgear() => Root.SetHidden(_headgearPart, isHidden: true);

    /// <summary>Until the next walk.</summary>
    public void HideWeapon()
    {
        // The trail part keeps its visibility, unlike in SetWeaponHidden.
        Root.SetHidden(_weaponPart, isHidden: true);
        _weaponRestoreState = SSPlayerEquipmentWeaponRestoreState.Visible;
    }

    public void RestoreEquipmentWeapon()
    {
        if (_weaponRestoreState == SSPlayerEquipmentWeaponRestoreState.None)
        {
            return;
        }

        // Without a weapon this hides again what HoldThing or HoldWand has shown.
        SetWeaponHidden(!_isEquipWeapon);
        if (_weaponRestoreState == SSPlayerEquipmentWeaponRestoreState.VisibleAndImage && _isEquipWeapon)
        {
            ChangeEquipWeaponTexture(_equipWeaponImageId);
        }

        _weaponRestoreState = SSPlayerEquipmentWeaponRestoreState.None;
    }

    public void ChangeEquipWeaponTexture(int imageId) => ChangeTexture(WeaponSlot, "sword", imageId);

    public void ChangeEquipShieldTexture(int imageId) => ChangeTexture(ShieldSlot, "shield", imageId);

    public void ChangeEquipHeadgearTexture(int imageId) => ChangeTexture(HeadgearSlot, "headgear", imageId);

    private void HoldWand()
    {
        // The wand overwrites the sword's texture, so making the part visible wouldn't be enough
        // to undo it. The wand shows even when no weapon is equipped.
        _weaponRestoreState = SSPlayerEquipmentWeaponRestoreState.VisibleAndImage;
        ChangeTexture(WeaponSlot, "rod", WandImageId);
        SetWeaponHidden(false);
    }

    private void HoldArrow(int imageId) => ChangeTexture(ArrowSlot, "arrow", imageId);

    /// <summary>Clips that hold a thing show it in the weapon's place.</summary>
    private void HoldThing()
    {
        if (_isEquipWeapon)
        {
            return;
        }

        // Shows the part without its trail. As no weapon is equipped, the next walk hides it
        // again.
        Root.SetHidden(_weaponPart, isHidden: false);
        _weaponRestoreState = SSPlayerEquipmentWeaponRestoreState.Visible;
    }

    private void FreeHand()
    {
        if (!_isEquipWeapon)
        {
            return;
        }

        SetWeaponHidden(true);
        _weaponRestoreState = SSPlayerEquipmentWeaponRestoreState.Visible;
    }

    private void SetWeaponHidden(bool isHidden)
    {
        Root.SetHidden(_weaponPart, isHidden);
        Root.SetHidden(_trailPart, isHidden);
    }

    /// <summary>
    /// Numbers are padded to two digits: image 3 of "sword" loads sword_03.
    /// </summary>
    private void ChangeTexture(int slot, string name, int imageId) =>
        Root.SetTexture(slot, AssetBundleAssetLoader.Load<Texture>($"Images/Kinemora/Equipment/{name}_{imageId:D2}"));
}
